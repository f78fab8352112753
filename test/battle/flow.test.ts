import { afterAll, beforeAll, expect, test } from "vitest";
import { BattleManager } from "../../src/battle/BattleManager";
import { FlowManager } from "../../src/battle/manager/FlowManager";
import { RewardVO } from "../../src/model/good/RewardVO";
import type { Game } from "../play";
import { openField } from "./field";

let game: Game;
beforeAll(async () => {
    game = await openField();
});
afterAll(() => game.close());

test("the spoils fall two seconds after the victory, unless the field was left before", () => {
    const flow = FlowManager.instance;
    const rewards = [new RewardVO(1000, 5), new RewardVO(1001, 1), new RewardVO(1002, 1)];
    BattleManager.instance.initilize();
    const { obj } = BattleManager.instance.layer;
    flow.create(rewards);
    game.run(1900);
    expect(obj.children).toHaveLength(0);
    game.run(200);
    expect(obj.children).toHaveLength(3);
    for (const { x, y } of obj.children) expect(BattleManager.instance.rect.contains(x, Math.min(y, 419))).toBe(true);
    flow.clean();
    flow.create(rewards);
    flow.clean();
    game.run(3000);
    expect(obj.children).toHaveLength(0);
});
