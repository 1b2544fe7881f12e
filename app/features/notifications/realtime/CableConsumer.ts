import { openSocket } from '@/device/socket';

const PROTOCOL = 'actioncable-v1-json';
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;
/** The service pings every 3 seconds. After a change of network, silence is a phone's only sign of a dead socket. */
const SILENCE_LIMIT = 12_000;

interface Frame {
  type?: string;
  identifier?: string;
  message?: unknown;
}

function readFrame(text: unknown): Frame {
  try {
    return (JSON.parse(String(text)) as Frame | null) ?? {};
  } catch {
    return {};
  }
}

/** A client of the Action Cable protocol. It connects again by itself until it is closed. */
export class CableConsumer {
  private socket?: WebSocket;
  private isWelcomed = false;
  private pause = FIRST_PAUSE;
  /** Watches the silence while there is a socket, and waits for the next try while there is none. */
  private timer?: ReturnType<typeof setTimeout>;
  private readonly subscriptions = new Map<string, (message: unknown) => void>();

  /**
   * `token` is called at every handshake, since the token is renewed meanwhile. `onReturn` runs when the connection is
   * back after a break, whose messages are lost. `isDown` tells that it starts during such a break.
   */
  constructor(
    private readonly url: string,
    private readonly token: () => string | undefined,
    private readonly onReturn: () => void,
    private isDown: boolean,
  ) {
    this.connect();
  }

  get isOpen() {
    return this.isWelcomed;
  }

  subscribe(channel: string, onReceived: (message: unknown) => void) {
    const identifier = JSON.stringify({ channel });
    this.subscriptions.set(identifier, onReceived);
    if (this.isWelcomed) this.sendSubscription(identifier);
  }

  close() {
    clearTimeout(this.timer);
    const { socket } = this;
    this.socket = undefined;
    this.isWelcomed = false;
    socket?.close();
  }

  private connect() {
    const socket = openSocket(this.url, PROTOCOL, this.token());
    this.socket = socket;
    // On Android, `close` does nothing to a socket that is still connecting.
    socket.onopen = () => socket !== this.socket && socket.close();
    socket.onmessage = ({ data }) => socket === this.socket && this.receive(readFrame(data));
    socket.onclose = () => socket === this.socket && this.tryAgainLater();
    this.watchSilence();
  }

  private receive({ type, identifier, message }: Frame) {
    this.watchSilence();
    if (type === 'welcome') {
      this.isWelcomed = true;
      this.pause = FIRST_PAUSE;
      for (const wanted of this.subscriptions.keys()) this.sendSubscription(wanted);
      if (this.isDown) this.onReturn();
      this.isDown = false;
    } else if (!type && identifier) {
      this.subscriptions.get(identifier)?.(message);
    }
  }

  private sendSubscription(identifier: string) {
    this.socket?.send(JSON.stringify({ command: 'subscribe', identifier }));
  }

  private watchSilence() {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.tryAgainLater(), SILENCE_LIMIT);
  }

  private tryAgainLater() {
    this.close();
    this.isDown = true;
    // Spread out, or every phone would knock in the same second after the service has restarted.
    this.timer = setTimeout(() => this.connect(), this.pause * (0.5 + Math.random()));
    this.pause = Math.min(this.pause * 2, LONGEST_PAUSE);
  }
}
