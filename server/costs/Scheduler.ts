import { Turns } from "./Turns";

/** Milliseconds of work before sockets and the disk are looked after again: in each such round, Node.js accepts one connection. */
const SLICE = 10;

/** Runs the work of requests: at once while there is little, else in turns of their networks. */
export class Scheduler {
    private readonly turns = new Turns<() => void>();
    /** The end of the present slice, 0 while nothing happens. */
    private until = 0;

    run<T>(network: string, work: () => Promise<T>): Promise<T> {
        return new Promise(done => {
            this.turns.add(network, () => done(work()));
            if (!this.until) this.begin();
            this.work();
        });
    }

    private begin(): void {
        this.until = performance.now() + SLICE;
        setImmediate(() => {
            this.until = 0;
            if (this.turns.isEmpty) return;
            this.begin();
            this.work();
        });
    }

    private work(): void {
        while (performance.now() < this.until) {
            const job = this.turns.next();
            if (!job) return;
            job();
        }
    }
}
