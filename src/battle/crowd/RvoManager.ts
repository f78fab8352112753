/*
 * Owns the Simulator and drives it: update drops killed agents, sets the wished velocity of the
 * others from their goals, then runs one step.
 */
import { once, single } from "../../engine/single";
import { RVOMath } from "./RVOMath";
import { Simulator } from "./Simulator";
import { Vector2D } from "./Vector2D";

/** Lets a crowd walk without running into each other. No battle moves its units by it yet. */
export class RvoManager {
    static get instance(): RvoManager {
        return single(RvoManager);
    }

    simulator = new Simulator();

    constructor() {
        once(RvoManager);
    }

    initilize(): void {
        this.simulator = new Simulator();
        // The new simulator has no walls yet, so those added later count only after
        // processObstacles is called again.
        this.simulator.processObstacles();
    }

    update(): void {
        const { agents } = this.simulator;
        for (let i = 0; i < agents.length; i++) {
            const agent = agents[i];
            if (agent.kill) {
                agents.splice(i--, 1);
                continue;
            }
            const way = agent.goal.minus(agent.position);
            // The distance is squared, so an agent rests when closer than 0.1 to its goal. This
            // also keeps normalize away from a zero vector.
            const rests = agent.freeze || way.absSq() < RVOMath.RVO_EPSILON;
            agent.prefVelocity = rests ? Vector2D.ZERO : way.normalize().scale(agent.maxSpeed);
        }
        this.simulator.run();
    }

    clean(): void {
        this.simulator.agents.length = 0;
        this.simulator.obstacles.length = 0;
    }
}
