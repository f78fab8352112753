/** Work that waits. The networks that sent it take turns, so that nobody waits behind the many requests of another one. */
export class Turns<Job> {
    /** In the order of their turns. */
    private readonly queues = new Map<string, Job[]>();
    private size = 0;

    constructor(private readonly most = Number.POSITIVE_INFINITY) {}

    get isEmpty(): boolean {
        return !this.size;
    }

    /** If too much waits, returns the work that is given up: the latest of the network that has most. */
    add(network: string, job: Job): Job | null {
        const own = this.queues.get(network) ?? [];
        own.push(job);
        this.queues.set(network, own);
        if (++this.size <= this.most) return null;
        let longest = own;
        for (const queue of this.queues.values()) if (queue.length > longest.length) longest = queue;
        this.size--;
        return longest.pop()!;
    }

    next(): Job | null {
        for (const [network, queue] of this.queues) {
            const job = queue.shift();
            this.queues.delete(network);
            if (queue.length) this.queues.set(network, queue);
            if (!job) continue;
            this.size--;
            return job;
        }
        return null;
    }
}
