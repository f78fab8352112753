// Boards that rank lords by how far they came: between equals the best hero's rating decides.

export const stageScore = (stages: number, rating: number): number => 10_000_000 * stages + rating;
export const floorScore = (floors: number, rating: number): number => 100_000 * floors + 0.01 * rating;
