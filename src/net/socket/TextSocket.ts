import { RealTimer } from "../../core/timer/RealTimer";

/** Seconds in which a line must open. */
const PATIENCE = 10;

/** A line that can be opened again and again. */
export class TextSocket {
    private socket: WebSocket | null = null;
    private readonly limit = new RealTimer();

    /** `lost`: an open line broke, and not by `close`. */
    constructor(
        private readonly receive: (text: string) => void,
        private readonly lost: () => void,
    ) {}

    get connected(): boolean {
        return this.socket?.readyState === WebSocket.OPEN;
    }

    /** False when the line does not open, or is closed meanwhile. */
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
            this.limit.start(PATIENCE, fail);
            socket.onclose = socket.onerror = fail;
            socket.onopen = () => {
                this.limit.stop();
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
