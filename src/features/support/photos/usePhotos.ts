import { useState } from 'react';

import { AttachmentError } from '@/design/pictures';

import { attachmentLimitMessage, MAX_ATTACHMENTS, type SupportPhoto } from '../rules';
import { type PhotoSource, pickPhoto } from './pickPhoto';

/** The photos of a ticket or a reply that is being written. */
export function usePhotos() {
  const [photos, setPhotos] = useState<SupportPhoto[]>([]);
  const [picking, setPicking] = useState<PhotoSource | null>(null);
  const [problem, setProblem] = useState('');

  async function add(source: PhotoSource) {
    if (photos.length >= MAX_ATTACHMENTS) return setProblem(attachmentLimitMessage());
    setProblem('');
    setPicking(source);
    await pickPhoto(source).then(
      photo => photo && setPhotos(last => [...last, photo]),
      error =>
        setProblem(
          error instanceof AttachmentError ? error.message : 'افزودن عکس انجام نشد؛ دوباره تلاش کنید.',
        ),
    );
    setPicking(null);
  }

  function remove(photo: SupportPhoto) {
    setProblem('');
    setPhotos(last => last.filter(each => each !== photo));
  }

  return {
    photos,
    /** Set while a photo is being picked or prepared. Sending has to wait, or the photo would be missing. */
    picking,
    problem,
    add,
    remove,
    clear: () => setPhotos([]),
  };
}

export type PhotoDraft = ReturnType<typeof usePhotos>;
