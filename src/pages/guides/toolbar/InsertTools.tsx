/*
 * Offers the link, image, icon and video tools, each with a popover. One `opened` name serves them
 * all, so at most one is open. An address form hands its text to a handler here, which answers
 * false to have it refused or goes through `apply`, which runs the command, closes the popover and
 * answers true. The icon panel does its own inserting and is given only `close`.
 */
import { isHttpUrl, parseYoutubeId } from '@tarnwick/common'
import type { ChainedCommands, Editor } from '@tiptap/react'
import { useState, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { IconImage } from '@/components/icons/IconImage'
import { IconLink } from '@/components/icons/IconLink'
import { IconWizardHat } from '@/components/icons/IconWizardHat'
import { IconYoutube } from '@/components/icons/IconYoutube'
import { Popover } from '@/components/Popover/Popover'
import { leaveBlock } from '../document/insertBlock'
import { GuideAddressForm } from './GuideAddressForm'
import styles from './GuideToolbar.module.css'
import { GuideToolbarTool } from './GuideToolbarTool'
import { IconPanel } from './IconPanel'

type PopoverName = 'link' | 'image' | 'icon' | 'video'

interface InsertToolsProps {
  editor: Editor
  isInLink: boolean
  linkHref: string
}

/** The tools that ask for something first, each in a popover. */
export function InsertTools({ editor, isInLink, linkHref }: InsertToolsProps) {
  const { t } = useTranslation()
  const [opened, setOpened] = useState<PopoverName>()
  const close = () => setOpened(undefined)

  // The constant true lets the handlers return this call directly as their answer to the form.
  function apply(command: (chain: ChainedCommands) => ChainedCommands) {
    command(editor.chain().focus()).run()
    close()
    return true
  }

  function setLink(href: string) {
    // Submitting an empty field removes the link. The selection is first extended over the whole
    // link, so a cursor in the middle of a linked word is enough to change or remove all of it.
    if (!href) return apply((chain) => chain.extendMarkRange('link').unsetLink())
    return isHttpUrl(href) && apply((chain) => chain.extendMarkRange('link').setLink({ href }))
  }

  function insertVideo(address: string) {
    const videoId = parseYoutubeId(address)
    // Null means no video id was found, and the form shows its refusal. The command is given the
    // id, not the typed address.
    return videoId !== null && apply((chain) => leaveBlock(chain.setYoutubeVideo(videoId)))
  }

  const insertImage = (src: string) => isHttpUrl(src) && apply((chain) => leaveBlock(chain.setImage({ src })))

  // A popover that reports closing clears `opened` only if it is still the one named there. If
  // `image` opens and `link` reports closing afterwards, `current` is `image` and stays so.
  function popoverTool(name: PopoverName, icon: ReactNode, content: ReactNode) {
    const label = t(`guides.editor.tools.${name}`)
    return (
      <Popover
        aria-label={label}
        placement="bottom-start"
        className={styles.popover}
        open={opened === name}
        onOpenChange={(open) => setOpened((current) => (open ? name : current === name ? undefined : current))}
        content={content}
      >
        <GuideToolbarTool label={label} icon={icon} active={name === 'link' ? isInLink : undefined} />
      </Popover>
    )
  }

  return (
    <>
      {popoverTool(
        'link',
        <IconLink />,
        <GuideAddressForm
          initialAddress={linkHref}
          placeholder="guides.editor.link_placeholder"
          submitLabel="guides.editor.link_apply"
          onSubmit={setLink}
        />,
      )}
      {popoverTool(
        'image',
        <IconImage />,
        <GuideAddressForm placeholder="guides.editor.image_placeholder" onSubmit={insertImage} />,
      )}
      {popoverTool('icon', <IconWizardHat />, <IconPanel editor={editor} onInserted={close} />)}
      {popoverTool(
        'video',
        <IconYoutube />,
        <GuideAddressForm
          placeholder="guides.editor.video_placeholder"
          refusal="guides.editor.video_invalid"
          onSubmit={insertVideo}
        />,
      )}
    </>
  )
}
