/** A file as it is sent to the server. */
export type FileUpload = {
  name: string;
  /** MIME type. */
  type: string;
  /** In bytes. */
  size: number;
  base64: string;
};

/** A document that the user has picked on the phone, read whole. */
export type PickedDocument = FileUpload & { dateTime: string; fullBase64: string };
