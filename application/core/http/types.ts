export interface HttpRequest {
  method: 'get' | 'post' | 'put' | 'patch' | 'delete';
  /** The path, without the address of the back end. */
  url: string;
  /** A record is sent as JSON, a form as it is. */
  body?: unknown;
  params?: Record<string, unknown>;
  /** These replace the client's own headers of the same name. */
  headers?: Record<string, string>;
  signal?: AbortSignal;
  /**
   * For requests that change something at the back end, spend a code or set a password. They are not repeated after a
   * time-out, a 502 or no answer at all, since the first one may have arrived. If the same request is made again while it
   * runs, both callers get its answer; only forms with files are sent each time.
   */
  once?: boolean;
  /**
   * For requests in the background, for which nobody waits. If their tokens are refused, the session goes on as long as
   * it still works.
   */
  isAside?: boolean;
  /** For files: the body of a good answer is an `ArrayBuffer`. Since files are large, time-outs are not repeated. */
  asBytes?: boolean;
}

export interface HttpResponse<Body = unknown> {
  /** 0 if no answer came. */
  statusCode: number;
  /** Missing if no answer came. The body of an error has another form than `Body`. */
  body?: Body;
}

export interface UploadProgress {
  loaded: number;
  total?: number;
}
