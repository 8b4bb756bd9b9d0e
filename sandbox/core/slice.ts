/**
 * A feature's own data, kept per owner (a clan, or the world) and seeded when first asked for. A reset makes new
 * owners, so a slice never needs clearing.
 */
export function slice<Owner extends object, Data>(seed: (owner: Owner) => Data): (owner: Owner) => Data {
  const byOwner = new WeakMap<Owner, Data>()
  return (owner) => {
    const data = byOwner.get(owner) ?? seed(owner)
    byOwner.set(owner, data)
    return data
  }
}
