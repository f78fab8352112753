/*
 * Tests the avoidance of collisions on bare agents, without a battlefield. Every test starts with
 * a newly initialised RvoManager; walker adds an agent with a goal, and crowd updates move the
 * agents. The tests then look at distances, at sight past a wall, at which agents remain, and at
 * the neighbours an agent takes into account.
 */
import { beforeEach, expect, test } from "vitest";
import type { Agent } from "../../src/battle/crowd/Agent";
import { RvoManager } from "../../src/battle/crowd/RvoManager";
import { Vector2D } from "../../src/battle/crowd/Vector2D";
import { forgetAll } from "../../src/engine/single";

const at = (x: number, y: number): Vector2D => new Vector2D(x, y);
let crowd: RvoManager;
beforeEach(() => {
    // Runs before the instance is read, so that crowd holds the manager which the simulation uses
    // from here on.
    forgetAll();
    crowd = RvoManager.instance;
    crowd.initilize();
});

const walker = (x: number, y: number, goal: Vector2D): Agent => {
    const agent = crowd.simulator.addAgent(at(x, y));
    agent.goal = goal;
    return agent;
};

/** Updates the crowd and returns the smallest distance that any two agents had; negative when they overlapped. */
function walk(steps: number): number {
    let room = Number.POSITIVE_INFINITY;
    for (let i = 0; i < steps; i++) {
        crowd.update();
        const { agents } = crowd.simulator;
        // An agent is not compared with itself, since that would give minus twice its radius. Each
        // pair is measured twice, which does not change the minimum.
        for (const one of agents)
            for (const two of agents)
                if (one !== two) room = Math.min(room, one.position.minus(two.position).abs() - one.radius - two.radius);
    }
    return room;
}

test.each([
    { amount: 2, touch: 0.5 },
    // in a dense crowd, agents evade a little too late
    { amount: 8, touch: 2 },
])("$amount agents change places across a circle and hardly touch", ({ amount, touch }) => {
    const walkers = Array.from({ length: amount }, (_, i) => {
        // The small shift of 0, 0.05 or 0.1 radians breaks the symmetry; otherwise all would meet
        // head-on in the exact centre.
        const angle = (i * 2 * Math.PI) / amount + 0.05 * (i % 3);
        return walker(150 * Math.cos(angle), 150 * Math.sin(angle), at(-150 * Math.cos(angle), -150 * Math.sin(angle)));
    });
    expect(walk(400)).toBeGreaterThan(-touch);
    for (const { position, goal } of walkers) expect(position.minus(goal).abs()).toBeLessThan(3);
});

test("a wall is walked around, and hides what is behind it", () => {
    const { simulator } = crowd;
    // A single point makes no wall and is refused with -1, and it uses up no number: the box after
    // it still gets 0.
    expect(simulator.addObstacle([at(0, 0)])).toBe(-1);
    expect(simulator.addObstacle([at(-10, -40), at(10, -40), at(10, 40), at(-10, 40)])).toBe(0);
    // Has to come after the last wall and before the first question about sight or the first step.
    simulator.processObstacles();
    expect(simulator.queryVisibility(at(-100, 0), at(100, 0), 0)).toBe(false);
    expect(simulator.queryVisibility(at(-100, 80), at(100, 80), 10)).toBe(true);
    const agent = walker(-100, 5, at(100, 5));
    let nearest = 99;
    for (let i = 0; i < 40; i++) {
        crowd.update();
        const { x, y } = agent.position;
        // Distance from the agent's centre to the box, which reaches 10 to each side and 40 up and
        // down. From (-100, 5) it would be 90, and inside the box 0.
        nearest = Math.min(nearest, Math.hypot(Math.max(0, Math.abs(x) - 10), Math.max(0, Math.abs(y) - 40)));
    }
    expect(nearest).toBeGreaterThan(9);
});

test("who is frozen or there already stays; who is struck out is gone", () => {
    const still = walker(0, 0, at(500, 0));
    still.freeze = true;
    // A goal 0.05 away counts as reached, so the agent does not creep towards it.
    const arrived = walker(300, 0, at(300.05, 0));
    const gone = walker(0, 50, at(0, 0));
    gone.kill = true;
    walk(4);
    expect([still.position.x, arrived.position.x]).toEqual([0, 300]);
    expect(crowd.simulator.agents).toEqual([still, arrived]);
    expect(still.agentNeighbors).toEqual([]);
});

test.each([{ others: 11 }, { others: 700 }])("of $others others an agent minds the ten nearest", ({ others }) => {
    const middle = walker(0, 0, at(0, 0));
    // The agent numbered i stands exactly i from the middle. They are added from far to near, so
    // the right ten cannot come merely from the order of creation.
    for (let i = others; i > 0; i--) walker(i * Math.cos(i), i * Math.sin(i), at(0, 0));
    const { simulator } = crowd;
    // No crowd update runs here, so the tree that the neighbour search reads must be built by
    // hand.
    simulator.kdTree.buildAgentTree(true);
    middle.computeNeighbors();
    // The key is the squared distance; its root gives back the number of the agent.
    expect(middle.agentNeighbors.map(({ key }) => Math.round(Math.sqrt(key)))).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
});
