/*
 * Describes the FileUploader component for the gallery. UploaderDemo keeps the chosen files in
 * state and forwards the other props, so each sample has a separate list. The uploader reports the
 * whole list on each change, and that list simply replaces the old one.
 */
import { useState, type ComponentProps } from 'react'
import { FileUploader } from '@/components/FileUploader/FileUploader'
import { Column } from '../../demo/layout'
import { noop } from '../../demo/noop'
import type { ShowcaseEntry } from '../../types'

/**
 * File sizes are counted in bytes, and one unit here is 1,048,576 of them. The 5 * MEGABYTE limit
 * below therefore comes to 5,242,880 bytes, and 2 * MEGABYTE to 2,097,152.
 */
const MEGABYTE = 1024 * 1024

/**
 * Value and onChange are barred from the props because they come from the state below. The File[]
 * type argument is needed since an empty array says nothing about its elements.
 */
function UploaderDemo(props: Omit<ComponentProps<typeof FileUploader>, 'value' | 'onChange'>) {
  const [files, setFiles] = useState<File[]>([])
  return <FileUploader {...props} value={files} onChange={setFiles} />
}

export const fileUploaderEntry: ShowcaseEntry = {
  id: 'file-uploader',
  name: 'FileUploader',
  category: 'forms',
  description: 'File upload with drag & drop.',
  props: [
    { name: 'onChange', type: '(files: File[]) => void', required: true, description: 'Reports the whole list' },
    { name: 'accept', type: 'string', description: 'Endings and media types' },
    { name: 'maxSize', type: 'number', description: 'Bytes per file' },
  ],
  demos: [
    {
      title: 'Default',
      description: 'Multiple file upload with accepted types and size limit',
      render: () => (
        <Column width={400} gap={24}>
          <UploaderDemo label="Upload Files" accept=".jpg,.png,.pdf" maxSize={5 * MEGABYTE} multiple />
        </Column>
      ),
    },
    {
      title: 'Single File',
      description: 'Single file upload with image types only',
      render: () => (
        <Column width={400} gap={24}>
          <UploaderDemo
            label="Profile Photo"
            helperText="Upload a profile picture"
            accept="image/*"
            maxSize={2 * MEGABYTE}
          />
        </Column>
      ),
    },
    {
      title: 'With Max Files',
      description: 'Limited to 3 files maximum',
      // The limit of three is given in maxFiles and repeated in the helper text and description,
      // so change all of them together.
      render: () => (
        <Column width={400} gap={24}>
          <UploaderDemo
            label="Screenshots"
            helperText="Upload up to 3 screenshots"
            accept=".jpg,.png,.webp"
            maxFiles={3}
            multiple
          />
        </Column>
      ),
    },
    {
      title: 'Sizes',
      description: 'Size M and Size S variants',
      render: () => (
        <Column width={400} gap={24}>
          <UploaderDemo label="Size M (default)" size="m" />
          <UploaderDemo label="Size S" size="s" />
        </Column>
      ),
    },
    {
      title: 'States',
      description: 'Error and disabled states',
      // The error text is a fixed prop, so it remains whatever files are picked. The disabled
      // sample needs no state: it gets an empty list and noop.
      render: () => (
        <Column width={400} gap={24}>
          <UploaderDemo label="With Error" error="File is required" />
          <FileUploader label="Disabled" value={[]} disabled onChange={noop} />
        </Column>
      ),
    },
  ],
}
