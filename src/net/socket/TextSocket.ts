import { RealTimer } from "../../core/timer/RealTimer";

/** Seconds before connecting times out. */
const TIMEOUT = 10;

/** A WebSocket that can reconnect. */
export class TextSocket {
    private socket: WebSocket | null = null;
    private readonly limit = new RealTimer();

    /** `lost`: called when an open connection breaks, not after `close`. */
    constructor(
        private readonly receive: (text: string) => void,
        private readonly lost: () => void,
    ) {}

    get connected(): boolean {
        return this.socket?.readyState === WebSocket.OPEN;
    }

    /** False when the connection fails or `close` is called meanwhile. */
    connect(address: string): Promise<boolean> {
        this.close();
        const socket = new WebSocket(address);
        this.socket = socket;
        socket.onmessage = ({ data }) => {
            if (this.socket === socket) this.receive(String(data));
        };
        return new Promise(done => {
            const fail = (): void => {
                if (this.socket === socket) this.close();
                done(false);
            };
            this.limit.start(TIMEOUT, fail);
            socket.onclose = socket.onerror = fail;
            socket.onopen = () => {
                this.limit.stop();
                // a failed socket fires "error" and then "close"
                socket.onerror = null;
                socket.onclose = () => {
                    if (this.socket === socket) this.lost();
                };
                done(true);
            };
        });
    }

    send(text: string): void {
        this.socket?.send(text);
    }

    close(): void {
        const { socket } = this;
        this.socket = null;
        this.limit.stop();
        socket?.close();
    }
}
