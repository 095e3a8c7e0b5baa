// React Native's URL class is incomplete, and only these two parts of an address are ever needed.
const ADDRESS = /^(https?):\/\/([^/?#]+)/i;

/** Scheme, host and port in lower case; null when the text is no full web address. */
export function originOf(address: string): string | null {
  return ADDRESS.exec(address)?.[0].toLowerCase() ?? null;
}

export function hostNameOf(address: string): string | null {
  const authority = ADDRESS.exec(address)?.[2].toLowerCase();
  return authority ? authority.replace(/^.*@/, '').replace(/:\d*$/, '') : null;
}
