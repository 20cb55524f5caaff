export interface SignInRequest {
  tenant_id?: string
  client_id?: string
  scopes: string[]
}

export interface Identity {
  /** Starts the interactive sign-in; exactly one of the two callbacks is called. */
  requestAuthentication(
    request: SignInRequest,
    onSuccess: (accessToken: string) => unknown,
    onError: (error: unknown) => unknown,
  ): Promise<void>
  /** Never throws. */
  signOut(): void
  /**
   * The access token of a sign-in that had to leave the app's page and has come back to it, once.
   * To be asked when the login screen opens.
   */
  takeReturnedToken(): string | undefined
}
