/** What a step of the feedback sentence offers: a type, a service, an area, a subject or a site. */
export interface FeedbackOption {
  id: string
  name: string
  /** The service that an area belongs to. */
  serviceTypeId?: string
  /** The area that a subject belongs to. */
  areaTypeId?: string
}
