namespace Engine;

/// <summary>The hit of a raycast.</summary>
public readonly record struct RayHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance);
