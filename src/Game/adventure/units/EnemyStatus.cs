/// <summary>What a foe is about: waiting, fighting, or going back to its post.</summary>
public enum EnemyStatus { none, idle, attack, back }
