import { data, type Routes } from '../backend'

export const personalizationRoutes: Routes = (app, backend) => {
  app.get('/personalization/api/v1/configuration/me', (c) => data(c, backend.state.personalization))
}
