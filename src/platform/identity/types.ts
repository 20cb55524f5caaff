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
   * Returns the access token after a sign-in that had to replace the app's page. Returns it only once. Call
   * this when the login screen opens.
   */
  takeReturnedToken(): string | undefined
}
