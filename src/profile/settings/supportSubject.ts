interface DeviceFacts {
  platform?: string;
  platformVersion?: string;
  model?: string;
}

/** Only some browsers tell more about the device than its name for itself. */
type Teller = { getHighEntropyValues?: (names: (keyof DeviceFacts)[]) => Promise<DeviceFacts> };

/** What support needs to know first. Parts that the browser doesn't tell are left out. */
export async function supportSubject(userId: string): Promise<string> {
  const teller = (navigator as { userAgentData?: Teller }).userAgentData;
  const facts = await teller
    ?.getHighEntropyValues?.(['platform', 'platformVersion', 'model'])
    .catch(() => undefined);
  const system = [facts?.platform, facts?.platformVersion].filter(Boolean).join(' ');
  return [__APP_VERSION__, userId, system, facts?.model].filter(Boolean).join(' - ');
}
