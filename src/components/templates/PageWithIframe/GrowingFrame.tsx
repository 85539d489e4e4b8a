import { useEffect, useRef, useState } from 'react'
import styles from './PageWithIframe.module.css'

interface GrowingFrameProps {
  src: string
  title?: string
  /** Sandboxes the page, so that it can't navigate the whole tab. */
  isForeign?: boolean
  onLoad?: () => void
}

/** Asks the page in the frame to report every change of its height, and to keep its own margins. */
const REPORT_REQUEST = '[iFrameSizer]frame:8:false:false:32:false:true:null'
/** Sent by a page that was not ready for the first request. */
const READY = '[iFrameResizerChild]Ready'
/** Contains height, width and cause. Requests to scroll have the same form, but contain a position. */
const SIZE_REPORT = /^\[iFrameSizer\]frame:(\d+(?:\.\d+)?):[^:]*:(?!scrollTo)/

const ALL_BUT_TOP_NAVIGATION =
  'allow-downloads allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-same-origin allow-scripts'

const requestReports = (frame: HTMLIFrameElement | null) =>
  frame?.contentWindow?.postMessage(REPORT_REQUEST, '*')

/** An iframe that is as high as its page, if the page reports its height. */
export function GrowingFrame({ src, title, isForeign, onLoad }: GrowingFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const [height, setHeight] = useState<number>()

  useEffect(() => {
    const receive = ({ source, data }: MessageEvent<unknown>) => {
      if (source !== frame.current?.contentWindow || typeof data !== 'string') return
      if (data === READY) requestReports(frame.current)
      const reported = Number(SIZE_REPORT.exec(data)?.[1])
      if (reported > 0) setHeight(reported)
    }
    window.addEventListener('message', receive)
    return () => window.removeEventListener('message', receive)
  }, [])

  const load = () => {
    requestReports(frame.current)
    onLoad?.()
  }

  return (
    // oxlint-disable-next-line react/iframe-missing-sandbox -- surveys and vendor pages sign in, print, open windows
    <iframe
      ref={frame}
      src={src}
      title={title}
      sandbox={isForeign ? ALL_BUT_TOP_NAVIGATION : undefined}
      className={styles.frame}
      style={{ height }}
      onLoad={load}
      data-testid="iframe-page-iframe-resizer"
    />
  )
}
