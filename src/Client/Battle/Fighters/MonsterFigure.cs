namespace Vantor.Client;

public static class MonsterFigure
{
    extension(MonsterData monster)
    {
        /// <summary>The name of its puppet, with which its other pictures begin:
        /// the last piece of where its view lies.</summary>
        public string Figure => monster.Sprite[(monster.Sprite.LastIndexOf('/') + 1)..];
    }
}
