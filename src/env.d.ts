/** The manifest's version, put in by the build. */
declare const __APP_VERSION__: string

interface ImportMetaEnv {
  readonly VITE_API_BASE_URL?: string
  readonly VITE_CONTENT_BASE_URL?: string
  readonly VITE_VANDREL_INSTALLER_URL?: string
}
