// What the phones' own code does with a request of the app: each system reads it in its own form, knows cookies, takes
// files from the disk, and says what it refuses.
import { randomUUID } from 'node:crypto';
import http from 'node:http';

const pairs = (os, headers) => (os === 'android' ? headers : Object.entries(headers));
const valueOf = (headers, name) => headers.find(([key]) => key.toLowerCase() === name)?.[1];

/**
 * The requests' native module, and those of the blobs that they carry. `disk` holds the phone's files by address, `running` the
 * requests without an answer yet.
 */
export function networkModules({ os, kept, running, isOnline, backEnd, promise, tell, later, quiet }) {
  const blobs = new Map();
  const partOf = ({ blobId, offset, size }) => blobs.get(blobId).subarray(offset, offset + size);
  let requests = 0;

  function formOf(parts) {
    const boundary = `phone-${randomUUID()}`;
    const bytes = parts.flatMap(({ string, uri, headers }) => {
      const lines = pairs(os, headers);
      if (uri !== undefined && !valueOf(lines, 'content-type'))
        throw new Error('Binary FormData part needs a content-type header.');
      const content = uri === undefined ? Buffer.from(string) : kept.disk.get(uri);
      if (!content) throw new Error(`Could not retrieve file for uri ${uri}`);
      const head = lines.map(([name, value]) => `${name}: ${value}\r\n`).join('');
      return [Buffer.from(`--${boundary}\r\n${head}\r\n`), content, Buffer.from('\r\n')];
    });
    return {
      type: `multipart/form-data; boundary=${boundary}`,
      body: Buffer.concat([...bytes, Buffer.from(`--${boundary}--\r\n`)]),
    };
  }

  function bodyOf(data, type) {
    if (data?.formData) return formOf(data.formData);
    const body = data?.blob ? partOf(data.blob) : data?.base64 ? Buffer.from(data.base64, 'base64') : data?.string;
    if (body !== undefined && !type && os === 'android')
      throw new Error('Payload is set but no content-type header specified');
    return { type, body };
  }

  function send(id, { method, url, headers, data, responseType, incrementalUpdates, timeout }) {
    const end = (message, isTimeout = false) => {
      if (running.delete(id)) tell('didCompleteNetworkResponse', [id, message, isTimeout]);
    };
    running.set(id, undefined);
    if (!isOnline()) return void later(() => end('There is no network.'), 0);
    const given = pairs(os, headers).filter(([name]) => name.toLowerCase() !== 'content-type');
    let sent;
    try {
      sent = method === 'GET' ? {} : bodyOf(data, valueOf(pairs(os, headers), 'content-type'));
    } catch (error) {
      return void later(() => end(error.message), 0);
    }
    const { type, body } = sent;
    const address = new URL(url);
    const request = http.request(
      {
        method,
        path: address.pathname + address.search,
        ...backEnd,
        agent: false,
        headers: {
          ...Object.fromEntries(given),
          ...(type && { 'content-type': type }),
          ...(body !== undefined && { 'content-length': Buffer.byteLength(body) }),
          host: address.host,
          cookie: kept.cookie,
        },
      },
      async (answer) => {
        try {
          const bytes = Buffer.concat(await answer.toArray());
          if (!running.has(id)) return;
          tell('didReceiveNetworkResponse', [id, answer.statusCode, answer.headers, url]);
          if (responseType === 'blob') {
            const blobId = randomUUID();
            blobs.set(blobId, bytes);
            tell('didReceiveNetworkData', [id, { blobId, offset: 0, size: bytes.length }]);
          } else if (responseType === 'text' && incrementalUpdates)
            tell('didReceiveNetworkIncrementalData', [id, bytes.toString(), bytes.length, bytes.length]);
          else tell('didReceiveNetworkData', [id, bytes.toString(responseType === 'text' ? 'utf8' : 'base64')]);
          end(null);
        } catch (error) {
          end(error.message);
        }
      },
    );
    running.set(id, request);
    if (timeout > 0) {
      later(() => {
        if (running.get(id) !== request) return;
        end('The request timed out.', true);
        request.destroy();
      }, timeout);
    }
    request.on('error', ({ message }) => end(message));
    request.end(body);
  }

  return {
    Networking: quiet({
      sendRequest(...values) {
        if (os === 'ios') {
          const [request, started] = values;
          started((requests += 1));
          send(requests, request);
        } else {
          const [method, url, id, headers, data, responseType, incrementalUpdates, timeout] = values;
          send(id, { method, url, headers, data, responseType, incrementalUpdates, timeout });
        }
      },
      abortRequest(id) {
        const request = running.get(id);
        running.delete(id);
        request?.destroy();
      },
    }),
    BlobModule: quiet({
      getConstants: () => ({}),
      createFromParts: (parts, id) =>
        blobs.set(
          id,
          Buffer.concat(parts.map(({ type, data }) => (type === 'blob' ? partOf(data) : Buffer.from(data)))),
        ),
      release: (id) => blobs.delete(id),
    }),
    FileReaderModule: quiet({
      readAsText: (blob) => promise(() => partOf(blob).toString()),
      readAsDataURL: (blob) =>
        promise(() => `data:${blob.type || 'application/octet-stream'};base64,${partOf(blob).toString('base64')}`),
    }),
  };
}
