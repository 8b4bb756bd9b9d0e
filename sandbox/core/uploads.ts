import { randomUUID } from 'node:crypto'
import path from 'node:path'
import { slice } from './slice'
import type { World } from './world'

export interface StoredFile {
  type: string
  bytes: Uint8Array<ArrayBuffer>
}

export const uploadsOf = slice((_world: World) => new Map<string, StoredFile>())

/** Keeps an uploaded file and gives its address. Answers turn "/uploads/…" into a full address on their way out. */
export async function storeUpload(world: World, file: File): Promise<string> {
  const address = `/uploads/${randomUUID()}${path.extname(file.name).replace(/[^\w.]/g, '')}`
  uploadsOf(world).set(address, { type: file.type, bytes: new Uint8Array(await file.arrayBuffer()) })
  return address
}
