/*
 * Describes the image preview, with one demo that opens a bundled sample picture. The picture is
 * imported rather than written as a path, so the build resolves its URL, which goes to the modal
 * as imageUrl.
 */
import { ImagePreviewModal } from '@/components/ImagePreviewModal/ImagePreviewModal'
import { DialogDemo } from '../../demo/DialogDemo'
import type { ShowcaseEntry } from '../../types'
import samplePicture from './samplePicture.svg'

export const imagePreviewModalEntry: ShowcaseEntry = {
  id: 'image-preview-modal',
  name: 'ImagePreviewModal',
  category: 'modals',
  description: 'Full-screen image preview modal.',
  props: [
    { name: 'open', type: 'boolean', required: true, description: 'Whether it is shown' },
    { name: 'onClose', type: '() => void', required: true, description: 'Called by every way of closing' },
    { name: 'imageUrl', type: 'string', required: true, description: 'The picture' },
  ],
  demos: [
    {
      title: 'Default',
      fullWidth: true,
      // The modal needs nothing from the demo but a title and the picture; opening and closing
      // come with the spread dialog props.
      render: () => (
        <DialogDemo button="Preview Image">
          {(dialog) => <ImagePreviewModal {...dialog} title="Sample Image" imageUrl={samplePicture} />}
        </DialogDemo>
      ),
    },
  ],
}
