/** A stack of ingots. The two currencies differ in outline, as they stand side by side at 16 px. */
export function drawGold(): string {
  const ingot = (x: number, y: number) => `<g transform="translate(${x} ${y})">
    <path d="M3 0h9l3 11H0z" fill="#f5a800" stroke="#8a5a00" stroke-linejoin="round"/>
    <path d="M3.4.5h8.2l.9 3.5h-10z" fill="#ffe680"/>
  </g>`
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32">
    ${ingot(0.5, 16.5)}${ingot(16.5, 16.5)}${ingot(8.5, 4.5)}
  </svg>`
}

/** A coin struck with an A. */
export function drawAdena(): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32">
    <linearGradient id="metal" x2="1" y2="1">
      <stop stop-color="#ffe9a3"/><stop offset="1" stop-color="#d98a1f"/>
    </linearGradient>
    <circle cx="16" cy="16" r="14.5" fill="url(#metal)" stroke="#8a5a00"/>
    <circle cx="16" cy="16" r="11.5" fill="none" stroke="#b37514"/>
    <path d="M11 21.5 16 9l5 12.5M12.8 18h6.4" fill="none" stroke="#6b4200" stroke-width="2.4"
      stroke-linecap="round" stroke-linejoin="round"/>
  </svg>`
}
