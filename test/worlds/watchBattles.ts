import { vi } from "vitest";
import { SceneID } from "../../src/core/scene/SceneID";
import { SceneManager } from "../../src/core/scene/SceneManager";

/** Records the battles that the player starts, with their parameters. They are paid for, but not entered. */
export function watchBattles(): [location: number, data: unknown][] {
    const begun: [number, unknown][] = [];
    const { instance } = SceneManager;
    const create = instance.create.bind(instance);
    vi.spyOn(instance, "create").mockImplementation(async (id, param, save, transition, pay) => {
        if (id !== SceneID.BATTLE) return create(id, param, save, transition, pay);
        const { location, data } = param as { location: number; data: unknown };
        if (pay?.() !== false) begun.push([location, data]);
    });
    return begun;
}
