/** What unit tests use of the browser's renderer. */
declare module 'react-dom/client' {
  export function createRoot(container: Element): {
    render(element: import('react').ReactNode): void
    unmount(): void
  }
}
