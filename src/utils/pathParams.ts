type SegmentParam<Segment> = Segment extends `:${infer Name}` ? Name : never

/** The names of a path's placeholders. */
export type PathParamName<Path extends string> = Path extends `${infer Segment}/${infer Rest}`
  ? SegmentParam<Segment> | PathParamName<Rest>
  : SegmentParam<Path>

export type PathParams<Path extends string> = Record<PathParamName<Path>, string | number>

/** Puts each value in as one encoded segment. A placeholder without a value stays as it stands. */
export function fillPathParams(path: string, params: Record<string, string | number | null | undefined> = {}): string {
  return path.replace(/:(\w+)/g, (placeholder, name: string) => {
    const value = String(params[name] ?? '')
    return value === '' ? placeholder : encodeSegment(value)
  })
}

function encodeSegment(value: string): string {
  // Browsers resolve "." and ".." even when written as "%2E", so these two are escaped twice and name nothing.
  if (value === '.' || value === '..') return value.replaceAll('.', '%252E')
  // Half a character, as cutting an emoji leaves it, cannot be encoded.
  return encodeURIComponent(value.replace(/\p{Surrogate}/gu, '\uFFFD'))
}
