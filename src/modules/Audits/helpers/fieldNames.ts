const FILES = 'attachments_'

/** The fields of a question beside its answer, which has the question's id for a name. */
export const getCommentField = (questionId: string) => `comment_${questionId}`
export const getFilesField = (questionId: string) => FILES + questionId

export const isFilesField = (name: string) => name.startsWith(FILES)
