/**
 * Reads a picture's width and height straight from its header bytes, without decoding the image.
 * pictureSize recognises the format by its signature and hands JPEG and WebP to helpers, because
 * their dimensions sit in places that vary. An unknown format, or a JPEG with no frame header
 * found, gives undefined.
 */
interface Size {
  width: number
  height: number
}

function jpegSize(bytes: Buffer): Size | undefined {
  // Starts after the two-byte file marker and hops from segment to segment. The stored length
  // counts its own two bytes but not the marker's, hence the extra 2: a segment at 2 with length
  // 16 leads to 20.
  for (let at = 2; at + 9 < bytes.length; at += 2 + bytes.readUInt16BE(at + 2)) {
    const isFrameHeader = [0xffc0, 0xffc1, 0xffc2].includes(bytes.readUInt16BE(at))
    if (isFrameHeader) return { width: bytes.readUInt16BE(at + 7), height: bytes.readUInt16BE(at + 5) }
  }
  return undefined
}

function webpSize(bytes: Buffer): Size {
  const kind = bytes.toString('latin1', 12, 16)
  // This kind and the lossless one at the end store each side less one, so a width of 200 is held
  // as 199.
  if (kind === 'VP8X') return { width: bytes.readUIntLE(24, 3) + 1, height: bytes.readUIntLE(27, 3) + 1 }
  if (kind === 'VP8 ') return { width: bytes.readUInt16LE(26) & 0x3fff, height: bytes.readUInt16LE(28) & 0x3fff }
  const packed = bytes.readUInt32LE(21)
  return { width: (packed & 0x3fff) + 1, height: ((packed >> 14) & 0x3fff) + 1 }
}

/** The size that the header of a PNG, GIF, JPEG or WebP file states. */
export function pictureSize(bytes: Buffer): Size | undefined {
  // The furthest fixed read ends at byte 29. A shorter buffer would make those reads throw.
  if (bytes.length < 30) return undefined
  const signature = bytes.toString('latin1', 0, 12)
  if (signature.startsWith('\x89PNG')) return { width: bytes.readUInt32BE(16), height: bytes.readUInt32BE(20) }
  if (signature.startsWith('GIF')) return { width: bytes.readUInt16LE(6), height: bytes.readUInt16LE(8) }
  if (signature.startsWith('\xff\xd8')) return jpegSize(bytes)
  return signature.endsWith('WEBP') ? webpSize(bytes) : undefined
}
