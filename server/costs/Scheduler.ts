import { Turns } from "./Turns";

/** Milliseconds of work before sockets and the disk are looked after again. */
const SLICE = 4;
/** Milliseconds that a request takes at least, as it is read before its work and answered after it. */
const LEAST = 0.1;
/** Milliseconds that work rests between two slices while connections come. Node.js accepts one a round, and who waits for that has no turn. */
const REST = 10;

/** Runs the work of requests: at once while there is little, else in turns of their networks. */
export class Scheduler {
    private readonly turns = new Turns<() => void>();
    private isWorking = false;
    private isComing = false;
    /** When the last slice ended. */
    private ended = 0;

    run<T>(network: string, work: () => Promise<T>): Promise<T> {
        return new Promise(done => {
            this.turns.add(network, () => done(work()));
            if (!this.isWorking) this.begin();
        });
    }

    /** Called for each new connection. */
    welcome(): void {
        this.isComing = true;
    }

    private begin(): void {
        this.isWorking = true;
        setImmediate(() => {
            this.isWorking = false;
            if (!this.turns.isEmpty) this.begin();
            this.isComing = false;
        });
        this.work();
    }

    private work(): void {
        const start = performance.now();
        if (this.isComing && start < this.ended + REST) return;
        for (let end = start + SLICE; !this.turns.isEmpty && performance.now() < end; end -= LEAST) this.turns.next()!();
        this.ended = performance.now();
    }
}
