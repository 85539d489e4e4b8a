import { FeedbackFormIllustration } from '@/assets/illustrations/FeedbackFormIllustration'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { TitleTag } from '@/components/atoms/Title/Title'
import { Attachments } from '@/components/molecules/Attachments/Attachments'
import { useWithFiles } from '@/components/molecules/Attachments/pendingFiles'
import type { FileAttachment } from '@/components/molecules/Attachments/types'
import { Card } from '@/components/molecules/Card/Card'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { history } from '@/helpers/history'
import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { useKeptSending } from '@/helpers/hooks/useKeptSending'
import { useLabel } from '@/helpers/hooks/useLabel'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { getInput } from '@/helpers/keptInput'
import { IllustratedPage } from '../IllustratedPage/IllustratedPage'
import styles from './UpdateUsPage.module.css'

const MAX_FILES = 2
const MAX_FILE_SIZE = 10_485_760

interface MessageInput {
  text: string
  attachments: FileAttachment[]
}

interface UpdateUsPageProps {
  texts: Record<'title' | 'requestTitle' | 'question' | 'submit', string>
  /** The path of this page, under which the user's input is kept. */
  path: string
  /** The page to open after sending, which shows the message. */
  conversationPath: string
  send: (message: MessageInput & { userName: string }) => Promise<{ error?: object }>
  /** Called when the button is pressed without a text. */
  onMissingText?: () => void
}

const noFiles: FileAttachment[] = []

/** What the user has added while the message was being sent. */
function getAdditions(sent: MessageInput, { text = '', attachments = noFiles }: Partial<MessageInput>) {
  const addedText = text.startsWith(sent.text) ? text.slice(sent.text.length).trimStart() : text
  const addedFiles = attachments.filter(file => !sent.attachments.includes(file))
  return addedText || addedFiles.length > 0 ? { text: addedText, attachments: addedFiles } : undefined
}

/** Replaces the form in the history by another page, so that going back doesn't open the form again. */
function replaceForm(path: string) {
  const state = { hasNewMessage: true }
  const lastPath = history.paths.at(-2)
  const pathWithQuery = lastPath?.split('?', 1)[0] === path ? lastPath : path
  history.replace(pathWithQuery, state)
  if (history.trail.at(-2)?.pathname !== path) return
  // If the form was opened from that page, the history would contain it twice.
  const end = history.listen(() => {
    end()
    history.replace(pathWithQuery, state)
  })
  history.goBack()
}

/** A form to add a message to the conversation about an open request. */
export function UpdateUsPage({ texts, path, conversationPath, send, onMissingText }: UpdateUsPageProps) {
  const label = useLabel()
  const { firstName, lastName } = useLoginStatus().user
  const input = useKeptInput<MessageInput>(path)
  const { entries, change } = input
  const { text = '', attachments = noFiles } = entries

  function keepAdditions() {
    const additions = getAdditions({ text, attachments }, getInput(path)?.entries ?? {})
    if (additions) change(additions)
    else input.restart()
  }

  const { sendKept, isSending, hasFailed, dismissFailure } = useKeptSending(input, {
    show: isSent => {
      if (isSent) replaceForm(conversationPath)
    },
    failureText: label('Something went wrong'),
  })

  const { isWaiting, runWithFiles } = useWithFiles(async () => {
    // The text may also have been deleted while the files were being prepared.
    if (text === '') {
      onMissingText?.()
      return
    }
    const userName = [firstName, lastName].filter(Boolean).join(' ')
    await sendKept(async () => {
      const answer = await send({ text, attachments, userName })
      if (!answer.error) keepAdditions()
      return answer
    })
  })

  return (
    <IllustratedPage
      title={texts.title}
      illustration={<FeedbackFormIllustration />}
      areActionsInMain
      actions={
        <SubmitButton
          disabled={text === ''}
          isClickDisabled={onMissingText !== undefined}
          loading={isSending || isWaiting}
          onClick={runWithFiles}
        >
          {texts.submit}
        </SubmitButton>
      }
    >
      {hasFailed && <SendingFailed onDismiss={dismissFailure} />}
      <Card overTitle={{ tag: TitleTag.H2, children: texts.requestTitle }}>
        <div className={styles.form}>
          <Textarea
            id="commentBody"
            label={texts.question}
            required
            rows={5}
            value={text}
            onChange={(_event, changed) => change({ text: changed })}
          />
          <Attachments
            attachments={attachments}
            attach={changed => change({ attachments: changed })}
            maxFilesNum={MAX_FILES}
            maxFileSize={MAX_FILE_SIZE}
          />
        </div>
      </Card>
    </IllustratedPage>
  )
}
