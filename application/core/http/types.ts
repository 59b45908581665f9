export interface HttpRequest {
  method: 'get' | 'post' | 'put' | 'patch' | 'delete';
  /** The path under the base URL. */
  url: string;
  /** A record is sent as JSON, form data as it is. */
  body?: unknown;
  params?: Record<string, unknown>;
  /** Applied last: they replace the client's own. */
  headers?: Record<string, string>;
  signal?: AbortSignal;
  /**
   * For calls that change something at the back end, spend a code or set a password: after a time-out or a 502 they are
   * not sent again, since the first one may have arrived. The same call made again while it runs gets its answer; forms
   * with files are the exception.
   */
  once?: boolean;
  /** Nobody waits for it: where its tokens are refused, a session that still works goes on. */
  isAside?: boolean;
  /** The body of a good answer comes as an `ArrayBuffer`, for files: these are large, and asked for once. */
  asBytes?: boolean;
}

export interface HttpResponse<Body = unknown> {
  /** 0 when no answer came. */
  statusCode: number;
  /** Absent when no answer came. An error's body has a form of its own. */
  body?: Body;
}

export interface UploadProgress {
  loaded: number;
  total?: number;
}
