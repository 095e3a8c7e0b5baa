export interface Paging {
  pageNumber: number;
  pageSize: number;
}

export function lastSegment(path: string): string {
  return path.slice(path.lastIndexOf('/') + 1);
}
