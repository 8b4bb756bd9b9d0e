import { fillPathParams } from '@/utils/pathParams'
import { apiClient } from './client'

/** What an endpoint takes besides its path's parameters. A declared `body` is required, a `query` never. */
interface RequestShape {
  body?: unknown
  query?: object
}

interface CommonArgs<Shape extends RequestShape> {
  params?: Record<string, string | number>
  /** A key without a value is not sent; a list goes as `key[]=a&key[]=b`. */
  query?: Shape['query']
  signal?: AbortSignal
}

export type JsonEndpoint<Answer, Shape extends RequestShape> = Shape extends { body: unknown }
  ? (args: CommonArgs<Shape> & { body: Shape['body'] }) => Promise<Answer>
  : (args?: CommonArgs<Shape> & { body?: Shape['body'] }) => Promise<Answer>

type JsonMethod = 'get' | 'post' | 'put' | 'delete'

/** `Answer` stays `unknown` for a write whose answer no page reads, so that none comes to rely on it by accident. */
export function jsonEndpoint<Answer = unknown, Shape extends RequestShape = RequestShape>(
  method: JsonMethod,
  path: string,
): JsonEndpoint<Answer, Shape>
export function jsonEndpoint(method: JsonMethod, path: string): JsonEndpoint<unknown, RequestShape> {
  const sendsBody = method === 'post' || method === 'put'
  return async ({ params, query, body, signal } = {}) => {
    const url = fillPathParams(path, params)
    const answer = await apiClient.request<unknown>({
      method,
      url,
      params: query,
      data: sendsBody ? body : undefined,
      signal,
    })
    return answer.data
  }
}

/** A GET whose answer is a file: its bytes, with their content type. */
export function bytesEndpoint<Shape extends RequestShape = RequestShape>(path: string) {
  return async ({ params, query, signal }: CommonArgs<Shape> = {}): Promise<Blob> => {
    const answer = await apiClient.get<Blob>(fillPathParams(path, params), {
      params: query,
      signal,
      responseType: 'blob',
    })
    return answer.data
  }
}

interface FilePart {
  key: string
  file: Blob
}

interface FileParts {
  key: string
  files: readonly Blob[]
}

interface MultipartArgs<Shape extends RequestShape> extends CommonArgs<Shape> {
  body: Shape['body'] & object
  file?: FilePart
  files?: FileParts
  /** Gets the fraction sent, from 0 to 1. */
  onUploadProgress?: (fraction: number) => void
}

export function multipartEndpoint<Answer = unknown, Shape extends RequestShape = RequestShape>(
  method: 'post' | 'put',
  path: string,
) {
  return async ({
    params,
    query,
    body,
    file,
    files,
    signal,
    onUploadProgress,
  }: MultipartArgs<Shape>): Promise<Answer> => {
    const answer = await apiClient.request<Answer>({
      method,
      url: fillPathParams(path, params),
      params: query,
      data: buildFormData(body, file, files),
      signal,
      onUploadProgress: onUploadProgress && (({ loaded, total }) => onUploadProgress(total ? loaded / total : 0)),
    })
    return answer.data
  }
}

/** The body's entries first (objects and lists as JSON), then the files. */
export function buildFormData(body: object, file?: FilePart, files?: FileParts): FormData {
  const form = new FormData()
  for (const [name, value] of Object.entries(body)) {
    if (value === null || value === undefined) continue
    if (value instanceof Blob) form.append(name, value)
    else form.append(name, typeof value === 'object' ? JSON.stringify(value) : String(value))
  }
  if (file) form.append(file.key, file.file)
  files?.files.forEach((each) => form.append(files.key, each))
  return form
}
