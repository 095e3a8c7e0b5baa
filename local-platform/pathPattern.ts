/** "*" stands for one path segment, "**" for anything, every other character for itself. */
export function pathPattern(text: string): RegExp {
  const source = text
    .replace(/[\\^$.|?+()[\]{}]/g, '\\$&')
    .replace(/\*+/g, stars => (stars === '*' ? '[^/]+' : '.*'));
  return new RegExp(`^${source}$`);
}
