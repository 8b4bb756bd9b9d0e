/*
 * What Windows 7 and 8 lack, whose last browser is Chromium 109: the build lowers only the syntax. Imported before all
 * else, since some code sorts its lists while it loads.
 */

// Safari before 17 and Chromium before 120 lack it, and every picture's address is checked with it.
URL.canParse ??= (url, base) => {
  try {
    return Boolean(new URL(url, base))
  } catch {
    return false
  }
}

const LIST_METHODS = {
  toSorted(this: unknown[], compare?: (a: unknown, b: unknown) => number) {
    return [...this].sort(compare)
  },
  toReversed(this: unknown[]) {
    return [...this].reverse()
  },
  toSpliced(this: unknown[], ...change: [start: number, deleteCount: number]) {
    const copy = [...this]
    copy.splice(...change)
    return copy
  },
  with(this: unknown[], index: number, value: unknown) {
    const copy = [...this]
    copy.splice(index, 1, value)
    return copy
  },
}

for (const [name, value] of Object.entries(LIST_METHODS)) {
  if (name in Array.prototype) continue
  // Assigned, they would turn up in every loop over a list's keys.
  Object.defineProperty(Array.prototype, name, { value, writable: true, configurable: true })
}

// Without it the names above would be global.
export {}
