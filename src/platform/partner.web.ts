/** Asks a partner service that the sandbox plays, at the address that serves the app. */
export async function partner<Answer>(path: string, body?: object): Promise<Answer> {
  const response = await fetch(`/partners/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: body && { 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`${path}: ${response.status}`);
  return response.json();
}
