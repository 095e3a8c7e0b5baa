import type { DevFixtureFile } from '@/core/server/devFixtures';

import type { Reply } from '../http';
import { drawPicture } from './drawPicture';

const IMAGE_SERVICE = '/image/';
/** The platform's other addresses of pictures, each with the folder that `drawPicture` gets for it. */
const ELSEWHERE = [
  { address: '/api/public/logos/', folder: 'logos/' },
  { address: '/api/chat/help/images/', folder: 'papers/help-' },
];

/** Keeps the uploaded pictures, and draws one for every other path. */
export class PictureShelf {
  private readonly uploads = new Map<string, DevFixtureFile>();

  /** Returns the path at which the file can be loaded. */
  store(file: DevFixtureFile): string {
    const imagePath = `uploads/${this.uploads.size + 1}/${encodeURIComponent(file.fileName)}`;
    this.uploads.set(imagePath, file);
    return imagePath;
  }

  /** A path that begins with "missing/" stands for a lost picture. */
  find(address: string): Reply | undefined {
    const path = pathOf(address);
    if (path === undefined) return undefined;
    if (path.startsWith('missing/')) return { status: 404 };
    const upload = this.uploads.get(path);
    return upload
      ? { status: 200, headers: { 'Content-Type': upload.type }, body: upload.bytes }
      : {
          status: 200,
          headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' },
          body: drawPicture(decodeURIComponent(path)),
        };
  }
}

function pathOf(address: string): string | undefined {
  if (address.startsWith(IMAGE_SERVICE)) return address.slice(IMAGE_SERVICE.length);
  const place = ELSEWHERE.find(each => address.startsWith(each.address));
  return place && place.folder + address.slice(place.address.length);
}
