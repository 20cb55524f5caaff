/**
 * The payload of every app event by its name; `undefined` where an event carries none. Who emits an event adds it:
 *   declare module '@/foundation/events/appEvents' { interface AppEvents { taskHandled: { taskId: string } } }
 */
export interface AppEvents {
  serverUnAuthorized: undefined
}
export type EventName = keyof AppEvents
