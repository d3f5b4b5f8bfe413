/** Stretched over the strip, whatever its width. */
export const background = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 375 125" preserveAspectRatio="xMidYMax slice">
  <path d="M0 125V78C50 58 92 62 140 74s96 14 140-4 70-16 95-8v63Z" fill="#D1E6FF"/>
  <path d="M18 96V54h24v42ZM46 96V40h20v56ZM262 96V48h26v48ZM292 96V62h18v34ZM334 96V44h22v52Z" fill="#B5D3F7"/>
  <path d="M24 60h4v5h-4ZM32 60h4v5h-4ZM24 70h4v5h-4ZM32 70h4v5h-4ZM54 47h4v5h-4ZM54 58h4v5h-4ZM54 69h4v5h-4ZM269 55h4v5h-4ZM278 55h4v5h-4ZM269 66h4v5h-4ZM278 66h4v5h-4ZM341 51h4v5h-4ZM341 62h4v5h-4Z" fill="#fff"/>
  <path d="M96 96V82a11 11 0 1 1 4 0v14ZM216 96V84a9 9 0 1 1 4 0v12Z" fill="#8FC7A4"/>
  <path d="M0 96h375v29H0Z" fill="#CACFE2"/>
  <path d="M10 109h32v3H10ZM74 109h32v3H74ZM138 109h32v3h-32ZM202 109h32v3h-32ZM266 109h32v3h-32ZM330 109h32v3h-32Z" fill="#fff"/>
</svg>`

export const vehicle = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 247 100">
  <ellipse cx="123" cy="93" rx="112" ry="5" fill="#1C2136" opacity=".15"/>
  <path d="M14 20a12 12 0 0 1 12-12h162c16 0 27 7 33 20l12 26c3 6 4 10 4 16v10a6 6 0 0 1-6 6H20a6 6 0 0 1-6-6Z" fill="#0062FF"/>
  <path d="M14 62h221a40 40 0 0 1 2 10v8a6 6 0 0 1-6 6H20a6 6 0 0 1-6-6Z" fill="#0049BF"/>
  <path d="M26 20h34v28H26ZM66 20h34v28H66ZM106 20h34v28h-34Z" fill="#D1E6FF"/>
  <path d="M148 18h28v68h-28Z" fill="#0049BF"/>
  <path d="M152 22h20v40h-20Z" fill="#D1E6FF"/>
  <path d="M184 20h6c11 0 18 4 22 13l8 17h-36Z" fill="#D1E6FF"/>
  <path d="M226 66h10v8h-10Z" fill="#FFD866"/>
  <circle cx="56" cy="84" r="14" fill="#1C2136"/><circle cx="56" cy="84" r="6" fill="#CACFE2"/>
  <circle cx="198" cy="84" r="14" fill="#1C2136"/><circle cx="198" cy="84" r="6" fill="#CACFE2"/>
</svg>`

export const riders = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 198 89">
  <ellipse cx="99" cy="84" rx="92" ry="4" fill="#1C2136" opacity=".15"/>
  <path d="M22 84V64h-4V42a10 10 0 0 1 10-10h8a10 10 0 0 1 10 10v22h-4v20Z" fill="#545E85"/>
  <circle cx="32" cy="20" r="10" fill="#B98263"/>
  <path d="M50 60h14v20H50ZM54 60v-4h6v4" fill="#D5B04A"/>
  <path d="M80 84l4-24h-6l6-20a9 9 0 0 1 9-7h6a9 9 0 0 1 9 7l6 20h-6l4 24Z" fill="#D6336C"/>
  <circle cx="96" cy="21" r="10" fill="#F0C3A0"/>
  <path d="M86 22a10 10 0 0 1 20-3c-6 2-12 0-14-3-1 3-3 5-6 6Z" fill="#4A2F22"/>
  <circle cx="156" cy="66" r="17" fill="none" stroke="#1C2136" stroke-width="4"/>
  <path d="M142 30h14a8 8 0 0 1 8 8v14h16a5 5 0 0 1 5 5v24h-9V62h-28a6 6 0 0 1-6-6Z" fill="#2B8F7B"/>
  <circle cx="150" cy="19" r="10" fill="#8A5A3F"/>
</svg>`
