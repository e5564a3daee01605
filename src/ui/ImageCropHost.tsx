import { useEffect, useState } from 'react';

import { ImageCropDialog } from './ImageCropDialog';
import { subscribeImageCrop, type ImageCropRequest } from './imageCropRequests';

/** Shows the crop dialog whenever a picture was picked. The app has one, above all its screens. */
export function ImageCropHost() {
  const [request, setRequest] = useState<ImageCropRequest | null>(null);
  useEffect(() => subscribeImageCrop(setRequest), []);
  return request && <ImageCropDialog key={request.id} request={request} />;
}
