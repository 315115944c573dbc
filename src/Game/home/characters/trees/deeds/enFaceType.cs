namespace Simple.BehaviorTree;

/// <summary>The faces that everybody can make; each is a part of the figure.</summary>
public enum enFaceType
{
    dorm_e_default,
    dorm_e_default02,
    dorm_e_happy,
    dorm_e_happy02,
    dorm_e_happy03,
    dorm_e_happy04,
    dorm_e_anger,
    dorm_e_anger02,
    dorm_e_sad,
    dorm_e_sad02,
    dorm_e_surprisal,
}
