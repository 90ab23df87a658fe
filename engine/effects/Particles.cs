using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Effects;

/// <summary>Throws particles: a burst at once, a stream over some time, or one without end.</summary>
public sealed class Particles : Drawable
{
    private Particle[] particles = [];
    private int count;
    private double played;
    private double owed;

    /// <summary>What is thrown.</summary>
    public required ParticleLook Look { get; set; }

    /// <summary>Particles thrown at the start of each play.</summary>
    public int Burst { get; set; }

    /// <summary>Particles a second while it plays.</summary>
    public float Rate { get; set; }

    /// <summary>Seconds for which it plays; the last particles live on.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Begins again after its duration, until it is stopped.</summary>
    public bool Loops { get; set; }

    /// <summary>Starts by itself whenever the object is switched on.</summary>
    public bool PlaysWhenEnabled { get; set; }

    /// <summary>Whether it still throws.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>How many particles are in the air.</summary>
    public int Count => count;

    /// <summary>It has stopped, and the last particle is gone.</summary>
    public event Action? Ended;

    /// <summary>Starts from the beginning; what flies already stays.</summary>
    public void Play()
    {
        (IsPlaying, played, owed) = (true, 0, 0);
        Throw(Burst);
    }

    /// <summary>Throws no more; what flies lives on unless it is cleared.</summary>
    public void Stop(bool clear = false)
    {
        var wasBusy = IsPlaying || count > 0;
        IsPlaying = false;
        if (!clear)
            return;
        count = 0;
        if (wasBusy)
            Ended?.Invoke();
    }

    /// <summary>Throws some particles now, also while nothing plays.</summary>
    public void Throw(int number)
    {
        var random = Stage.Random;
        if (count + number > particles.Length)
            Array.Resize(ref particles, Math.Max(count + number, particles.Length * 2));
        for (; number > 0; number--)
        {
            var (sin, cos) = MathF.SinCos(Look.Direction.Pick(random) * (MathF.PI / 180));
            particles[count++] = new Particle
            {
                Picture = Look.Pictures[random.Next(Look.Pictures.Length)],
                Position = new Vector2(random.NextSingle() - .5f, random.NextSingle() - .5f) * Look.Area,
                Velocity = new Vector2(cos, sin) * Look.Speed.Pick(random),
                Turn = Look.Spin == default ? 0 : random.NextSingle() * 360,
                Spin = Look.Spin.Pick(random),
                Scale = Look.Scale.Pick(random),
                LifeTime = Math.Max(.01f, Look.LifeTime.Pick(random)),
            };
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (PlaysWhenEnabled)
            Play();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Stop(clear: true);
    }

    protected override void OnPose()
    {
        base.OnPose();
        if (!IsPlaying && count == 0)
            return;
        var seconds = Stage.Time.Delta;
        Move(seconds);
        if (IsPlaying)
            Emit(seconds);
        if (!IsPlaying && count == 0)
            Ended?.Invoke();
    }

    private void Emit(float seconds)
    {
        played += seconds;
        owed += Rate * seconds;
        Throw((int)owed);
        owed -= (int)owed;
        if (played < Duration)
            return;
        if (Loops)
            Play();
        else
            IsPlaying = false;
    }

    private void Move(float seconds)
    {
        var kept = MathF.Pow(1 - Math.Clamp(Look.Drag, 0, .999f), seconds);
        for (var i = count - 1; i >= 0; i--)
        {
            ref var particle = ref particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.LifeTime)
            {
                particle = particles[--count];
                continue;
            }
            particle.Velocity = (particle.Velocity + Look.Gravity * seconds) * kept;
            particle.Position += particle.Velocity * seconds;
            particle.Turn += particle.Spin * seconds;
        }
    }

    protected internal override void Draw(DrawList list)
    {
        var matrix = list.Matrix;
        list.Glows = Look.Glows;
        for (var i = 0; i < count; i++)
        {
            ref readonly var particle = ref particles[i];
            var age = particle.Age / particle.LifeTime;
            var alpha = Math.Min(Look.FadeIn <= 0 ? 1 : age / Look.FadeIn, Look.FadeOut <= 0 ? 1 : (1 - age) / Look.FadeOut);
            var color = Color.Lerp(Look.Color, Look.EndColor, age);
            var size = particle.Picture.Size * particle.Scale * (1 + (Look.EndScale - 1) * age);
            list.Matrix = Matrix3x2.CreateRotation(particle.Turn * (MathF.PI / 180)) * Matrix3x2.CreateTranslation(particle.Position) * matrix;
            list.Add(particle.Picture, new Rect(-size / 2, size), color.WithAlpha(color.Alpha * Math.Clamp(alpha, 0, 1)));
        }
    }

    private struct Particle
    {
        public Raster Picture;
        public Vector2 Position;
        public Vector2 Velocity;
        public float Turn;
        public float Spin;
        public float Scale;
        public float Age;
        public float LifeTime;
    }
}
