import type { ASkill } from "../../skill/ASkill";
import type { HurtData } from "../vo/HurtData";
import type { BaseRole } from "./BaseRole";

/** What a unit tells those who listen to it. */
export const RoleEvent = {
    /** Its blow is about to land. */
    ATTACKING: "ATTACKING",
    DISPATCH_ACTIVE: "DISPATCH_ACTIVE",
    DISPATCH_PET_ACTIVE: "DISPATCH_PET_ACTIVE",
    HURT: "HURT",
    UPDATE_HP: "UPDATE_HP",
    DEAD: "DEAD",
} as const;

/** What listeners get: `role.on(RoleEvent.HURT, (packet, role) => …, owner)`. */
export interface RoleEvents {
    ATTACKING: [data: null, role: BaseRole];
    DISPATCH_ACTIVE: [skill: ASkill, role: BaseRole];
    DISPATCH_PET_ACTIVE: [skill: ASkill, role: BaseRole];
    HURT: [packet: HurtData, role: BaseRole];
    /** The change that was asked for; null when the maximum changed too. */
    UPDATE_HP: [delta: number | null, role: BaseRole];
    DEAD: [data: null, role: BaseRole];
}
