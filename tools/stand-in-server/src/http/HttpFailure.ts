/** A refusal told by the HTTP status, with the server's message in the body. */
export class HttpFailure extends Error {
  status: number;

  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}
