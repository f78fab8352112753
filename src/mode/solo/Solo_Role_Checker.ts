/*
 * Walks through a list of waiting heroes, activating one and listening for its death to bring in
 * the next. The list must be filled in fighting order before start.
 */
import { ConstRole } from "../../battle/ConstRole";
import type { BaseRole } from "../../battle/role/BaseRole";
import { RoleEvent } from "../../battle/role/RoleEvent";

/** Sends the heroes of one side into the ring, one after the other. */
export class Solo_Role_Checker {
    readonly list: BaseRole[] = [];
    private index = 0;
    private current: BaseRole | null = null;

    start(): void {
        this.index = 0;
        this.handleNext();
    }

    handleNext(): void {
        this.current = this.list[this.index] ?? null;
        // Past the last hero nobody is left to send: with three heroes the third death sets the
        // index to 3, and list[3] is undefined. An empty list stops here at once.
        if (!this.current) return;
        this.current.on(RoleEvent.DEAD, this.onDead, this);
        this.current.bool.isActive = true;
        this.current.changeStatus(ConstRole.AI_STAND);
    }

    onDead(): void {
        this.leaveCurrent();
        this.index++;
        this.handleNext();
    }

    private leaveCurrent(): void {
        this.current?.off(RoleEvent.DEAD, this.onDead, this);
        this.current = null;
    }

    destroy(): void {
        this.leaveCurrent();
        this.list.length = 0;
    }
}
