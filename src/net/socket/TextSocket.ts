/** A line that can be opened again and again. */
export class TextSocket {
    private socket: WebSocket | null = null;

    constructor(private readonly receive: (text: string) => void) {}

    get connected(): boolean {
        return this.socket?.readyState === WebSocket.OPEN;
    }

    /** Rejects when the line does not open. */
    connect(address: string): Promise<void> {
        this.close();
        const socket = new WebSocket(address);
        this.socket = socket;
        socket.onmessage = ({ data }) => {
            if (this.socket === socket) this.receive(String(data));
        };
        return new Promise((done, fail) => {
            socket.onopen = () => done();
            socket.onclose = socket.onerror = () => fail(new Error("the line does not open"));
        });
    }

    send(text: string): void {
        this.socket?.send(text);
    }

    close(): void {
        this.socket?.close();
        this.socket = null;
    }
}
