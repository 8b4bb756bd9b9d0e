/** The envelope of a list answer that is not paged. */
export interface DataList<Row> {
  data: Row[]
}

export interface PagedList<Row> extends DataList<Row> {
  pagination: { totalPages: number; totalRows: number }
}

export interface PageQuery {
  page?: string | number
  limit?: string | number
}

/** The answer of a list that no page reads yet: its first caller has to find out which form the server sends. */
export type UnsettledList<Item> = Item[] | DataList<Item>
