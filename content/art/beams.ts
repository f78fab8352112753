/**
 * Beams of light round the origin, each half as wide as `half` in radians to both sides. They fade towards their ends with a round gradient; in
 * several layers their sides are soft, for pictures that are shown much larger.
 */
export function beams(angles: readonly number[], reach: number, half: number, fill: string, layers = 1): string {
    const at = (angle: number): string =>
        `${Math.round(100 * reach * Math.cos(angle)) / 100} ${Math.round(100 * reach * Math.sin(angle)) / 100}`;
    // The gradient fades from the middle of all that the path reaches, so its corners hold it in place.
    const corners = `M${-reach} ${-reach}h0M${reach} ${reach}h0`;
    return Array.from({ length: layers }, (_, i) => {
        const side = (2 * half * (i + 1)) / (layers + 1);
        const d = angles.map(angle => `M0 0L${at(angle - side)}L${at(angle + side)}Z`).join("");
        return `<path d="${d}${corners}" fill="${fill}" opacity="${Math.round(100 / layers) / 100}"/>`;
    }).join("");
}
