/** A refusal that the service words itself: status -1 inside an HTTP 200 reply. */
export class ServiceFailure extends Error {
  title: string;
  details: Record<string, unknown>;

  constructor(title: string, message: string, details: Record<string, unknown> = {}) {
    super(message);
    this.title = title;
    this.details = details;
  }
}
