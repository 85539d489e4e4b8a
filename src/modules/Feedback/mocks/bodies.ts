/*
 * Holds sample answers for the lists behind the sentence form. They form a tree: areas point to a
 * service and subjects point to an area, by id. `mockResponse` refers to the exports by name in
 * strings, so a renamed export has to be renamed there too.
 */
import type {
  FeedbackAreaType,
  FeedbackServiceType,
  FeedbackSubjectType,
  FeedbackType,
} from '../types/feedbackFlow'

/**
 * The ids are shared constants because the lists refer to each other through them; a changed id
 * stays consistent everywhere.
 */
const CATERING = '3f1c5a70-8a1d-4c55-9b60-51a3f7d20001'
const CLEANING = '3f1c5a70-8a1d-4c55-9b60-51a3f7d20002'
const RECEPTION = '3f1c5a70-8a1d-4c55-9b60-51a3f7d20003'
const RESTAURANT = '3f1c5a70-8a1d-4c55-9b60-51a3f7d20011'
const COFFEE_BAR = '3f1c5a70-8a1d-4c55-9b60-51a3f7d20012'
const OFFICES = '3f1c5a70-8a1d-4c55-9b60-51a3f7d20013'
const WASHROOMS = '3f1c5a70-8a1d-4c55-9b60-51a3f7d20014'

/** These ids differ from the fixed ones in `types/feedback.ts`. */
export const feedbackTypes = {
  feedbackTypes: [
    { id: '1', name: 'Compliment' },
    { id: '2', name: 'Suggestion' },
    { id: '3', name: 'Complaint' },
  ] satisfies FeedbackType[],
}

/** The reception has no areas. */
export const serviceTypes = {
  serviceRequestTypes: [
    { id: CATERING, name: 'Catering' },
    { id: CLEANING, name: 'Cleaning' },
    { id: RECEPTION, name: 'Reception' },
  ] satisfies FeedbackServiceType[],
}

/**
 * Each `serviceTypeId` has to be an id from `serviceTypes`. Catering and Cleaning have two areas
 * each.
 */
export const areaTypes = {
  areaTypes: [
    { id: RESTAURANT, name: 'Restaurant', serviceTypeId: CATERING },
    { id: COFFEE_BAR, name: 'Coffee bar', serviceTypeId: CATERING },
    { id: OFFICES, name: 'Offices', serviceTypeId: CLEANING },
    { id: WASHROOMS, name: 'Washrooms', serviceTypeId: CLEANING },
  ] satisfies FeedbackAreaType[],
}

/**
 * Each `areaTypeId` has to be an id from `areaTypes`. The restaurant has two subjects, the other
 * areas one each.
 */
export const subjectTypes = {
  subjectTypes: [
    { id: '31', name: 'Choice of dishes', areaTypeId: RESTAURANT },
    { id: '32', name: 'Waiting time', areaTypeId: RESTAURANT },
    { id: '33', name: 'Opening hours', areaTypeId: COFFEE_BAR },
    { id: '34', name: 'Desks', areaTypeId: OFFICES },
    { id: '35', name: 'Supplies', areaTypeId: WASHROOMS },
  ] satisfies FeedbackSubjectType[],
}
