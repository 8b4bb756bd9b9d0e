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
