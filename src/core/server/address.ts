// React Native's URL class is incomplete, and the app needs only these two parts of an address.
const ADDRESS = /^(https?):\/\/([^/?#]+)/i;

/** The scheme, host and port in lower case; null if the text isn't a full web address. */
export function originOf(address: string): string | null {
  return ADDRESS.exec(address)?.[0].toLowerCase() ?? null;
}

export function hostNameOf(address: string): string | null {
  const authority = ADDRESS.exec(address)?.[2].toLowerCase();
  return authority ? authority.replace(/^.*@/, '').replace(/:\d*$/, '') : null;
}
