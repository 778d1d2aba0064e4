using System.Numerics;

namespace Vantor.Engine;

/// <summary>Where an object lies in its parent. Y points up; (0, 0) is the lower left corner for anchors and pivot.
/// Equal anchors pin the pivot to a point and <see cref="SizeDelta"/> is the size; anchors apart stretch the box
/// with its parent and <see cref="SizeDelta"/> is what it is larger than the stretched part.</summary>
public sealed class Box(SceneObject owner)
{
    private Vector2 _anchorMin = new(.5f), _anchorMax = new(.5f), _pivot = new(.5f);
    private Vector2 _position, _sizeDelta, _scale = Vector2.One;
    private float _angle;

    // Worked out from these when somebody asks.
    private Vector2 _size;
    private Matrix3x2 _toWorld;
    private bool _stale = true;

    public SceneObject Object => owner;

    public Vector2 AnchorMin { get => _anchorMin; set => Set(ref _anchorMin, value); }
    public Vector2 AnchorMax { get => _anchorMax; set => Set(ref _anchorMax, value); }
    public Vector2 Pivot { get => _pivot; set => Set(ref _pivot, value); }
    /// <summary>The pivot's place, counted from the anchors.</summary>
    public Vector2 Position { get => _position; set => Set(ref _position, value); }
    /// <summary>Degrees, counter-clockwise.</summary>
    public float Angle { get => _angle; set => Set(ref _angle, value); }
    public Vector2 Scale { get => _scale; set => Set(ref _scale, value); }

    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set
        {
            if (Set(ref _sizeDelta, value)) owner.SizeWasSet();
        }
    }

    public float X { get => _position.X; set => Position = _position with { X = value }; }
    public float Y { get => _position.Y; set => Position = _position with { Y = value }; }

    /// <summary>The size as it is now; setting it keeps the anchors.</summary>
    public Vector2 Size
    {
        get
        {
            Refresh();
            return _size;
        }
        set => SizeDelta = value - ParentSize * (_anchorMax - _anchorMin);
    }

    public float Width { get => Size.X; set => Size = Size with { X = value }; }
    public float Height { get => Size.Y; set => Size = Size with { Y = value }; }

    /// <summary>The upper right corner's distance from the upper right anchor; setting it keeps the lower left corner.</summary>
    public Vector2 OffsetMax
    {
        get => _position + _sizeDelta * (Vector2.One - _pivot);
        set => SetOffsets(_position - _sizeDelta * _pivot, value);
    }

    public void Anchor(Vector2 point)
    {
        AnchorMin = point;
        AnchorMax = point;
    }

    /// <summary>Fills the parent but for a margin.</summary>
    public Box Fill(float left = 0, float top = 0, float right = 0, float bottom = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        SetOffsets(new(left, bottom), new(-right, -top));
        return this;
    }

    /// <summary>A fixed size at a fixed point of the parent.</summary>
    public Box Place(Vector2 anchor, Vector2 position, Vector2 size, Vector2? pivot = null)
    {
        Anchor(anchor);
        Pivot = pivot ?? anchor;
        Position = position;
        SizeDelta = size;
        return this;
    }

    /// <summary>For arrangers: the upper left corner at (x, y) below the parent's, y counted downwards.
    /// The room is what the child takes up as scaled.</summary>
    internal void PlaceCorner(float x, float y, Vector2 room, Vector2? size)
    {
        Anchor(new(0, 1));
        if (size is { } s) SizeDelta = s;
        Position = new(x + room.X * _pivot.X, -y - room.Y * (1 - _pivot.Y));
    }

    /// <summary>The pivot's place relative to the parent's pivot.</summary>
    public Vector2 LocalPosition
    {
        get => _position + AnchorPoint;
        set => Position = value - AnchorPoint;
    }

    // ---- on the screen: canvas units, y up, the middle of the screen at (0, 0) ----

    /// <summary>From this box's own space (pivot at the origin) to the screen's.</summary>
    public Matrix3x2 ToWorld
    {
        get
        {
            Refresh();
            return _toWorld;
        }
    }

    public Vector2 WorldPoint
    {
        get => ToWorld.Translation;
        set
        {
            if (owner.Parent == null) LocalPosition = value;
            else if (Matrix3x2.Invert(owner.Parent.Box.ToWorld, out var back)) LocalPosition = Vector2.Transform(value, back);
        }
    }

    /// <summary>A screen point in this box's own space, or nowhere when the box is scaled to nothing.</summary>
    public Vector2 FromWorld(Vector2 point) =>
        Matrix3x2.Invert(ToWorld, out var back) ? Vector2.Transform(point, back) : new Vector2(float.NaN);

    public bool Contains(Vector2 worldPoint)
    {
        var p = FromWorld(worldPoint) + Size * _pivot;
        return p.X >= 0 && p.Y >= 0 && p.X <= _size.X && p.Y <= _size.Y;
    }

    /// <summary>The box's corner at a fraction of its size, on the screen: (0, 0) lower left, (1, 1) upper right.</summary>
    public Vector2 PointAt(Vector2 fraction) => Vector2.Transform(Size * (fraction - _pivot), ToWorld);

    /// <summary>The smallest upright rectangle on the screen around this box and, when asked,
    /// all active boxes below it.</summary>
    public (Vector2 Min, Vector2 Max) Bounds(bool withChildren = false)
    {
        var min = new Vector2(float.MaxValue);
        var max = new Vector2(float.MinValue);
        Grow(this, withChildren, ref min, ref max);
        return (min, max);

        static void Grow(Box box, bool deep, ref Vector2 min, ref Vector2 max)
        {
            foreach (var corner in Corners)
            {
                var p = box.PointAt(corner);
                min = Vector2.Min(min, p);
                max = Vector2.Max(max, p);
            }
            if (!deep) return;
            foreach (var child in box.Object.Below)
                if (child.ActiveSelf) Grow(child.Box, deep, ref min, ref max);
        }
    }

    private static readonly Vector2[] Corners = [new(0, 0), new(1, 0), new(0, 1), new(1, 1)];

    /// <summary>Puts it where <see cref="ToWorld"/> is this, whatever its parent is.</summary>
    internal void PutAt(Matrix3x2 world)
    {
        var local = owner.Parent != null && Matrix3x2.Invert(owner.Parent.Box.ToWorld, out var back) ? world * back : world;
        bool isMirrored = local.GetDeterminant() < 0;
        float across = new Vector2(local.M11, local.M12).Length();
        float up = new Vector2(local.M21, local.M22).Length();
        LocalPosition = local.Translation;
        Scale = new(across, isMirrored ? -up : up);
        Angle = MathF.Atan2(local.M12, local.M11) * (180 / MathF.PI);
    }

    internal void CopyFrom(Box other)
    {
        _anchorMin = other._anchorMin;
        _anchorMax = other._anchorMax;
        _pivot = other._pivot;
        _position = other._position;
        _sizeDelta = other._sizeDelta;
        _angle = other._angle;
        _scale = other._scale;
        PlaceChanged();
    }

    /// <summary>Says whether it is another value than before.</summary>
    private bool Set<T>(ref T place, T value) where T : struct, IEquatable<T>
    {
        if (place.Equals(value)) return false;
        place = value;
        PlaceChanged();
        return true;
    }

    /// <summary>This box and all below it are measured anew when next asked for.</summary>
    internal void PlaceChanged()
    {
        if (_stale) return; // what is below a stale box is stale already
        _stale = true;
        foreach (var child in owner.Below) child.Box.PlaceChanged();
    }

    private Vector2 ParentSize => owner.Parent?.Box.Size ?? Vector2.Zero;

    private Vector2 AnchorPoint
    {
        get
        {
            if (owner.Parent is not { } parent) return Vector2.Zero;
            var anchor = _anchorMin + (_anchorMax - _anchorMin) * _pivot;
            return parent.Box.Size * (anchor - parent.Box._pivot);
        }
    }

    private void SetOffsets(Vector2 min, Vector2 max)
    {
        SizeDelta = max - min;
        Position = min + _sizeDelta * _pivot;
    }

    private void Refresh()
    {
        if (!_stale) return;
        var parent = owner.Parent?.Box;
        parent?.Refresh();
        var before = _size;
        _size = Vector2.Max(Vector2.Zero, ParentSize * (_anchorMax - _anchorMin) + _sizeDelta);
        var local = Matrix3x2.CreateScale(_scale);
        if (_angle != 0) local *= Matrix3x2.CreateRotation(_angle * (MathF.PI / 180));
        local.Translation = _position + AnchorPoint;
        _toWorld = parent == null ? local : local * parent._toWorld;
        _stale = false;
        if (_size != before) owner.SizeChanged();
    }
}
