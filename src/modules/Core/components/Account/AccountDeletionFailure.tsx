/**
 * Renders nothing: returning null leaves no element on the page.
 */
export default function AccountDeletionFailure() {
  return null
}
