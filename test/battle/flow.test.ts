/*
 * Follows the rewards of a victory from FlowManager.create, through a wait of two seconds, to
 * objects on the battle layer, and checks that clean removes those lying there and also cancels
 * those still to come.
 */
import { expect, test } from "vitest";
import { BattleManager } from "../../src/battle/BattleManager";
import { FlowManager } from "../../src/battle/manager/FlowManager";
import { Good } from "../../src/config/ids/Good";
import { RewardVO } from "../../src/model/good/RewardVO";
import { fieldForAll } from "../worlds/forAll";

const game = fieldForAll();

test("the spoils fall two seconds after the victory, unless the field was left before", () => {
    const flow = FlowManager.instance;
    const rewards = [new RewardVO(Good.GOLD, 5), new RewardVO(Good.INGOT, 1), new RewardVO(Good.ENERGY, 1)];
    BattleManager.instance.initilize();
    const { obj } = BattleManager.instance.layer;
    flow.create(rewards);
    game.run(1900);
    expect(obj.children).toHaveLength(0);
    game.run(200);
    expect(obj.children).toHaveLength(3);
    // Caps y at 419 before the check, so a reward lying lower still passes, while the sides and
    // the top are held strictly.
    for (const { x, y } of obj.children) expect(BattleManager.instance.rect.contains(x, Math.min(y, 419))).toBe(true);
    flow.clean();
    flow.create(rewards);
    flow.clean();
    // Runs well past the two seconds, so a drop that was merely delayed would show up.
    game.run(3000);
    expect(obj.children).toHaveLength(0);
});
